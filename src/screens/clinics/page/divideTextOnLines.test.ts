import {divideTextOnLines} from './divideTextOnLines'

const LONG_WORD = 'x'.repeat(40)

test.each([
  {name: '', lines: []},
  {name: 'Family clinic', lines: ['Family clinic']},
  {
    name: 'Multidisciplinary medical centre on the embankment',
    lines: ['Multidisciplinary medical centre', 'on the embankment'],
  },
  {name: LONG_WORD, lines: [LONG_WORD]},
  {name: `Family clinic ${LONG_WORD}`, lines: ['Family clinic', LONG_WORD]},
  {name: ` ${LONG_WORD}`, lines: [LONG_WORD]},
])('"$name" takes $lines.length lines', ({name, lines}) => {
  expect(divideTextOnLines(name, 33)).toEqual(lines)
})
