/*
 * Draws a sideways row of buttons and reports which one was pressed, while the choice itself stays
 * with the owner. A press brings the button's measured place with it; the row first drops double
 * taps, then scrolls the button towards the middle of the window and calls the owner with the new
 * id or with none. Placeholders of the same height stand in the row while the items are loading.
 */
import {useRef} from 'react'
import {
  type LayoutRectangle,
  ScrollView,
  type StyleProp,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import {Skeleton, TouchableOpacity} from '@/components'
import {DOUBLE_TAP} from '@/config/doubleTap'
import {useLayout} from '@/hooks'
import {AppText, borderRadius, brandStyles, createStylesHook, rem} from '@/theme'

type ItemId = string | number

/**
 * The id's own type is carried through the props, so an owner with a fixed set of ids gets exactly
 * those back in onSelect.
 */
export interface ButtonGroupItem<Id extends ItemId> {
  id: Id
  title: string
}

export interface ButtonGroupProps<Id extends ItemId> {
  items: ButtonGroupItem<Id>[]
  /** None is marked when no item has this id. */
  activeItemId?: Id
  /** Without an id when the marked button was pressed. */
  onSelect: (id?: Id) => void
  /** The items aren't known yet. */
  isLoading?: boolean
  /** What the choice is about. */
  accessibilityLabel?: string
  contentContainerStyle?: StyleProp<ViewStyle>
}

/** A row of buttons that scrolls sideways. At most one is marked; its owner knows which. */
export function ButtonGroup<Id extends ItemId>({
  items,
  activeItemId,
  onSelect,
  isLoading = false,
  accessibilityLabel,
  contentContainerStyle,
}: ButtonGroupProps<Id>) {
  const styles = useStyles()
  const {width: windowWidth} = useWindowDimensions()
  const row = useRef<ScrollView>(null)
  // Kept in a ref because nothing drawn depends on it.
  const lastPress = useRef<{id: Id; time: number}>(undefined)

  const press = (id: Id, {x, width}: LayoutRectangle) => {
    // The second tap of a double one would take back what the first has chosen.
    const time = Date.now()
    const isDoubleTap = lastPress.current?.id === id && time - lastPress.current.time < DOUBLE_TAP
    // A dropped tap is remembered too, so in a quick run of taps on one button each is measured
    // against the one before it, and only the first counts.
    lastPress.current = {id, time}
    if (isDoubleTap) return
    // Centres the button: in a window 400 wide, one at x 300 and 100 wide scrolls the row to 300 -
    // 150 = 150. The same button at x 0 would give -150, so 0 is the least.
    row.current?.scrollTo({x: Math.max(x - (windowWidth - width) / 2, 0), animated: true})
    onSelect(id === activeItemId ? undefined : id)
  }

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      accessibilityLabel={accessibilityLabel}
      style={styles.row}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    >
      {isLoading ? (
        <ButtonGroupSkeleton />
      ) : (
        items.map(({id, title}) => (
          <GroupButton
            key={id}
            title={title}
            isSelected={id === activeItemId}
            onPress={layout => press(id, layout)}
          />
        ))
      )}
    </ScrollView>
  )
}

interface GroupButtonProps {
  title: string
  isSelected: boolean
  onPress: (layout: LayoutRectangle) => void
}

function GroupButton({title, isSelected, onPress}: GroupButtonProps) {
  const styles = useStyles()
  // The place is measured within the row's content, which is also what scrollTo counts in.
  const {layout, onLayout} = useLayout()
  return (
    <TouchableOpacity
      onLayout={onLayout}
      accessibilityState={{selected: isSelected}}
      style={[styles.button, isSelected && styles.selectedButton]}
      onPress={() => onPress(layout)}
    >
      <AppText
        hasLittleSpace
        numberOfLines={1}
        style={[styles.title, isSelected && styles.selectedTitle]}
      >
        {title}
      </AppText>
    </TouchableOpacity>
  )
}

/** Shows until the items are known. */
export function ButtonGroupSkeleton() {
  const styles = useStyles()
  return (
    <View style={styles.placeholders}>
      {[1, 2, 3, 4].map(place => (
        <Skeleton key={place} width={rem(100)} height={HEIGHT} borderRadius={borderRadius.card} />
      ))}
    </View>
  )
}

const HEIGHT = rem(35)
const GAP = rem(8)

/**
 * The row must not grow, as a ScrollView does by default, or it would take height from what stands
 * below. A brand's title style is spread last and so overrides the defaults, but the selected
 * title's colour is applied after it.
 */
const useStyles = createStylesHook(colors => ({
  row: {flexGrow: 0, flexShrink: 0},
  content: {minWidth: '100%', height: HEIGHT, alignItems: 'center', gap: GAP},
  placeholders: {flexDirection: 'row', gap: GAP},
  button: {
    height: HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: rem(12),
    borderWidth: 1,
    borderColor: colors.lightBlue,
    borderRadius: borderRadius.card,
  },
  selectedButton: {borderColor: colors.basedBlue, backgroundColor: colors.basedBlue},
  title: {
    lineHeight: rem(22),
    color: colors.basedBlue,
    ...brandStyles.buttonGroup?.item?.title,
  },
  selectedTitle: {color: colors.staticWhite},
}))
