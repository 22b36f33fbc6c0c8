/*
 * Fails one picture, shows another and returns to the first, reading `src` after each step: a
 * `data:` address means the fallback drawing, a file's name means that the picture is tried.
 */
import {fireEvent} from '@testing-library/react'
import {showInApp} from '../../../tests/unit/renderInApp'
import {Avatar} from './Avatar'

test('a picture that failed once is tried again when its address comes back', () => {
  const shown = showInApp(<Avatar fileUrl="https://clinic.example/anna.png" />)
  const picture = () => shown.container.querySelector('img') as HTMLImageElement
  const show = (name: string) =>
    shown.rerender(<Avatar fileUrl={`https://clinic.example/${name}.png`} />)

  fireEvent.error(picture())
  expect(picture().src).toMatch(/^data:/)
  show('boris')
  expect(picture().src).toMatch('boris.png')
  show('anna')
  expect(picture().src).toMatch('anna.png')
})
