/** The browser finds out the height by itself, so nothing is rendered twice. */
export const ImageFitWidth = ({uri}: {uri?: string}) =>
  uri && <img alt="" src={uri} loading="lazy" draggable={false} style={{width: '100%'}} />
