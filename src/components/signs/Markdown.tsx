import {lazy, Suspense} from 'react'
import {Loader} from './Loader'
import type {MarkdownProps} from './MarkdownText'

const MarkdownText = lazy(() => import('./MarkdownText'))

/** A text of the clinic with its headings, lists, pictures and links. */
export const Markdown = (props: MarkdownProps) => (
  <Suspense fallback={<Loader small />}>
    <MarkdownText {...props} />
  </Suspense>
)
