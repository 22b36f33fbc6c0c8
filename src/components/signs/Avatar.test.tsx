import {fireEvent} from '@testing-library/react'
import {drawInApp} from '../../../tests/unit/renderInApp'
import {Avatar} from './Avatar'

test('a picture that failed once is tried again when its address comes back', () => {
  const drawn = drawInApp(<Avatar fileUrl="https://clinic.example/anna.png" />)
  const picture = () => drawn.container.querySelector('img') as HTMLImageElement
  const show = (name: string) =>
    drawn.rerender(<Avatar fileUrl={`https://clinic.example/${name}.png`} />)

  fireEvent.error(picture())
  expect(picture().src).toMatch(/^data:/)
  show('boris')
  expect(picture().src).toMatch('boris.png')
  show('anna')
  expect(picture().src).toMatch('anna.png')
})
