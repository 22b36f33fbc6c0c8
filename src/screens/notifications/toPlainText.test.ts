import {toPlainText} from './toPlainText'

test.each([
  {markdown: '# News\n**Flu** shots: [book](https://x.example)', text: 'News Flu shots: book'},
  {markdown: '- one\n- *two*, three', text: 'one two, three'},
  {markdown: '2 * 3 = 6 and snake_case_word', text: '2 * 3 = 6 and snake_case_word'},
  {markdown: undefined, text: ''},
])('"$markdown" reads "$text"', ({markdown, text}) => {
  expect(toPlainText(markdown)).toBe(text)
})
