/*
 * Presses the name in the room header and checks that the doctor's page is asked for with both
 * ids, and not at all when medecinsId is null.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {ChatLanguageProvider} from '../../texts/ChatLanguageProvider'
import {ChatThemeProvider} from '../../theme/ChatThemeProvider'
import {RoomHeader} from './RoomHeader'

// The real avatar reads the chat store, which isn't provided here. The call icons read it too, but
// aren't drawn without onPressCallButton.
jest.mock('./ChatAvatar', () => ({ChatAvatar: () => null}))

test.each([
  {knownAs: {medecinsId: 3, clinicId: 1}, opened: [[3, 1]]},
  {knownAs: {medecinsId: null, clinicId: 1}, opened: []},
])('a doctor known to the clinic as $knownAs has the page $opened', ({knownAs, opened}) => {
  const openDoctor = jest.fn()
  render(
    <ChatThemeProvider>
      <ChatLanguageProvider locale="en">
        <RoomHeader
          room={{userId: 7, username: 'Dr 7', avatar: '', ...knownAs}}
          onPressDoctorInHeader={openDoctor}
          isCloseShown={false}
          isCallActive={false}
          isCameraEnabled
          onBack={jest.fn()}
          search={{isVisible: false} as never}
        />
      </ChatLanguageProvider>
    </ChatThemeProvider>,
  )
  fireEvent.click(screen.getByText('Dr 7'))
  expect(openDoctor.mock.calls).toEqual(opened)
})
