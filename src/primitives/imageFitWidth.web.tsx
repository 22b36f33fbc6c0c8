/** The browser finds out the height by itself, and draws nothing again for it. */
export const ImageFitWidth = ({uri}: {uri?: string}) =>
  uri && <img alt="" src={uri} loading="lazy" draggable={false} style={{width: '100%'}} />
