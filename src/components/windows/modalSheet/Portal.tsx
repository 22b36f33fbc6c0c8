/*
 * Children travel through a module-wide store: an effect puts them in, and the provider draws them
 * after its own children.
 */
import {type PropsWithChildren, useEffect, useId} from 'react'
import {Guard} from '../../pages/Guard'
import {createContentStore} from './contentStore'

const portals = createContentStore()

/** Renders its children above everything else, in `Portal.Provider`. */
export function Portal({children}: PropsWithChildren) {
  const id = useId()
  // No dependency list: each render of the owner hands over its current children.
  useEffect(() => portals.set(id, children))
  // Kept apart from the effect above: deleting on every update would move the id to the end of the
  // list.
  useEffect(() => () => portals.delete(id), [id])
  return null
}

const PortalContent = ({id}: {id: string}) => {
  const content = portals.useContent(id)
  return <Guard of={content}>{content}</Guard>
}

const PortalsHost = () => portals.useIds().map(id => <PortalContent key={id} id={id} />)

Portal.Provider = ({children}: PropsWithChildren) => (
  <>
    {children}
    <PortalsHost />
  </>
)
