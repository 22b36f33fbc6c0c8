/*
 * Renders an open dialog in the browser toolkit, plays the end of its fade and looks at where the
 * focus landed.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {LanguageProvider} from '@/i18n'
import {ThemeProvider} from '@/theme'
import {Dialog} from './Dialog'

test('a dialog takes the focus, but the key that opened it gives no answer', () => {
  render(
    <LanguageProvider>
      <ThemeProvider>
        <Dialog isVisible onClose={() => {}} title="Cancel the visit?" actions={[{text: 'Yes'}]} />
      </ThemeProvider>
    </LanguageProvider>,
  )
  // It takes the focus when it has faded in.
  for (const element of document.querySelectorAll('div')) fireEvent.animationEnd(element)

  const dialog = screen.getByRole('dialog', {name: 'Cancel the visit?'})
  expect(dialog.contains(document.activeElement)).toBe(true)
  // If the button had the focus, an Enter still held down from opening the dialog could press it
  // and answer the question.
  expect(document.activeElement).not.toBe(screen.getByRole('button', {name: 'Yes'}))
})
