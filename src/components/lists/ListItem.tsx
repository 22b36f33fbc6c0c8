import {View} from 'react-native'
import {AppText, createStylesHook, rem, TavIcon} from '@/theme'
import {TouchableOpacity} from '../buttons/touchables'
import {Row} from '../pages/Row'
import {Avatar} from '../signs/Avatar'

export interface ListItemProps {
  title: string
  description?: string
  withArrow?: boolean
  onPress?: () => void
  /** The picture's path on the server. No place is kept for one without it. */
  imageUrl?: string | null
  withAppCode?: boolean
}

/** One line of a compact list: a small picture, a title and perhaps a second line. */
export function ListItem({
  title,
  description,
  withArrow = false,
  onPress,
  imageUrl,
  withAppCode,
}: ListItemProps) {
  const styles = useStyles()
  return (
    <View style={styles.container}>
      <TouchableOpacity onPress={onPress}>
        <Row>
          {imageUrl !== undefined && (
            <View style={styles.picture}>
              <Avatar url={imageUrl} withAppCode={withAppCode} />
            </View>
          )}
          <View style={styles.texts}>
            <AppText hasLittleSpace>{title}</AppText>
            {!!description && (
              <AppText type="bodySecondary" hasLittleSpace>
                {description}
              </AppText>
            )}
          </View>
          {withArrow && <TavIcon name="arrowRightSharp" style={styles.arrow} />}
        </Row>
      </TouchableOpacity>
    </View>
  )
}

const useStyles = createStylesHook((_colors, colorsLightTheme) => ({
  container: {width: '100%', borderRadius: rem(5)},
  picture: {width: rem(32), height: rem(32), alignItems: 'center', justifyContent: 'center'},
  texts: {flex: 1, paddingHorizontal: rem(8), paddingVertical: rem(16)},
  arrow: {marginLeft: rem(16), fontSize: rem(14), color: colorsLightTheme.lightGrey},
}))
