/*
 * Clicks a row rendered with isDisabled and expects onPress to receive the very devSetting it was
 * given, so that nobody turns the dimmed look into a blocked button.
 */
import {fireEvent, screen} from '@testing-library/react'
import {devSettingsRegistry} from '@/store'
import {showInApp} from '../../../tests/unit/renderInApp'
import {AppCodesItem} from './AppCodesItem'

test('a clinic that looks disabled still reports the press', () => {
  const onPress = jest.fn()
  const devSetting = devSettingsRegistry.getSelectedDevSetting()
  showInApp(<AppCodesItem devSetting={devSetting} isDisabled onPress={onPress} />)
  fireEvent.click(screen.getByRole('button'))
  expect(onPress).toHaveBeenCalledWith(devSetting)
})
