/*
 * Puts a token full of troublesome signs into the page and reads it back.
 */
import {makeQuestionnairePage} from './questionnairePage'

test('a token reaches the page exactly, and can’t end its script', () => {
  const token = 'a"b\\c\n</script><script>steal()\u2028'
  const page = makeQuestionnairePage({
    serverAddress: 'https://forms.example/',
    token,
    formGuid: '1',
    objId: '2',
  })
  expect(page.match(/<\/script/g)).toHaveLength(1)
  // The dot also stops at U+2028, so an unescaped one would cut the token.
  const [, text = ''] = /var token = (.*)/.exec(page) ?? []
  expect(JSON.parse(text)).toBe(token)
})
