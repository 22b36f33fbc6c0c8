import {getShadow} from '@/primitives/shadow'
import {rem} from './scale'
import {createStylesHook} from './stylesHooks'

/** For the headers of the stacks. */
export const useNavigationStyles = createStylesHook(colors => ({
  // Without this a browser shows a line below the header, too.
  headerMain: {backgroundColor: colors.white, borderBottomWidth: 0, ...getShadow(1)},
  headerButton: {paddingRight: rem(12)},
  headerLeftContainerStyle: {paddingLeft: rem(16)},
  headerRightContainerStyle: {paddingRight: rem(16)},
  headerButtonDisabled: {opacity: 0.7},
  headerIconRight: {fontSize: rem(23)},
  headerIconRightBig: {fontSize: rem(36)},
  headerIconAdd: {width: rem(18), height: rem(18), marginRight: rem(18)},
  headerIconBack: {fontSize: rem(18), minWidth: rem(24)},
  headerTitle: {maxWidth: '100%', textAlign: 'left'},
  tabHeaderTitle: {textAlign: 'left', paddingTop: rem(17)},
  headerTransparent: {
    borderBottomWidth: 0,
    ...getShadow(0),
    backgroundColor: 'transparent',
  },
  headerWhite: {backgroundColor: colors.white},
  headerWithoutBorderBottom: getShadow(0),
  headerColored: {backgroundColor: colors.basedBlue},
}))
