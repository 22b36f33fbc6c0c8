/*
 * Renders one markdown text through the lazily loaded component and checks three things: a pressed
 * link reaches the given handler, a script address makes no link, and an HTML attribute makes no
 * element.
 */
import {fireEvent, screen} from '@testing-library/react'
import {showInApp} from '../../../tests/unit/renderInApp'
import {Markdown} from './Markdown'

test('a link goes where the screen sends it, and neither scripts nor HTML get in', async () => {
  const follow = jest.fn()
  const text = '[offer](#/app/promo/12) [script](javascript:alert(1)) <b onclick="steal()">bold</b>'
  const {container} = showInApp(<Markdown text={text} onLinkPress={follow} />)

  // Its code is compiled when it is first loaded.
  fireEvent.click(await screen.findByText('offer', {}, {timeout: 20_000}))
  expect(follow.mock.calls).toEqual([['#/app/promo/12']])
  // The query compares whole texts, so the unparsed source may still stand there as plain
  // characters. Only an element reading exactly "script" would fail this.
  expect(screen.queryByText('script')).toBeNull()
  expect(container.querySelector('[onclick]')).toBeNull()
})
