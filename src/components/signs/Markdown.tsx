import {lazily} from '@/primitives/lazily'
import {DataLoadingError} from '../lists/DataLoadingError'
import {Loader} from './Loader'
import type {MarkdownProps} from './MarkdownText'

const MarkdownText = lazily(() => import('./MarkdownText'))

/** A text of the clinic with its headings, lists, pictures and links. */
export const Markdown = (props: MarkdownProps) => (
  <MarkdownText
    {...props}
    fallback={<Loader small />}
    renderFailure={retry => <DataLoadingError onRetry={retry} />}
  />
)
