import type {KeepPressed} from './keepPressed.types'

export const keepPressed: KeepPressed = {
  style: {userSelect: 'none', touchAction: 'none', WebkitTouchCallout: 'none'} as object,
  ...{onContextMenu: (event: Event) => event.preventDefault()},
}
