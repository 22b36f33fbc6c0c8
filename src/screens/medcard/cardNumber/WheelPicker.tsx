/*
 * Lets a column of texts scroll behind a fixed band and reports which one stops there. Scrolling
 * and tapping share one path: a tap only scrolls, and the index reaches onSelect once the scroll
 * has settled. The parent keeps that index and hands it back as selectedIndex, which colours the
 * text but doesn't move the wheel.
 */
import {ScrollView, View} from 'react-native'
import {TouchableOpacity} from '@/components'
import {useSettledScroll} from '@/hooks'
import {AppText, borderRadius, createStylesHook, rem} from '@/theme'

const HEIGHT = rem(180)
/**
 * Row height, snap distance and the divisor in onSettled must stay this one value, or the reported
 * index drifts from the text in the band.
 */
const ITEM_HEIGHT = rem(36)

interface WheelPickerProps {
  items: string[]
  selectedIndex: number
  onSelect: (index: number) => void
}

/** Turns to one of several short texts. It begins at the first. */
export function WheelPicker({items, selectedIndex, onSelect}: WheelPickerProps) {
  const styles = useStyles()
  const {scrollProps, scrollTo} = useSettledScroll({
    snapTo: ITEM_HEIGHT,
    // Rounding absorbs a small miss: a stop at 2.1 rows still gives index 2.
    onSettled: offset => onSelect(Math.round(offset / ITEM_HEIGHT)),
  })

  return (
    <View style={styles.wheel}>
      <View style={styles.window} />
      <ScrollView
        {...scrollProps}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.items}
      >
        {items.map((item, index) => (
          <TouchableOpacity
            key={item}
            accessibilityState={{selected: index === selectedIndex}}
            onPress={() => scrollTo(index * ITEM_HEIGHT)}
            style={styles.item}
          >
            <AppText
              align="center"
              hasLittleSpace
              numberOfLines={1}
              style={[styles.text, index === selectedIndex && styles.selectedText]}
            >
              {item}
            </AppText>
          </TouchableOpacity>
        ))}
      </ScrollView>
    </View>
  )
}

/**
 * The padding of (180 - 36) / 2 = 72 above and below lets the first and last texts reach the band.
 */
const useStyles = createStylesHook(colors => ({
  wheel: {width: '100%', height: HEIGHT},
  window: {
    position: 'absolute',
    top: (HEIGHT - ITEM_HEIGHT) / 2,
    right: 0,
    left: 0,
    height: ITEM_HEIGHT,
    borderRadius: borderRadius.card,
    backgroundColor: colors.extraLightBlue,
  },
  items: {paddingVertical: (HEIGHT - ITEM_HEIGHT) / 2},
  item: {height: ITEM_HEIGHT, justifyContent: 'center'},
  text: {fontSize: rem(20), lineHeight: rem(24), color: colors.grey},
  selectedText: {color: colors.black},
}))
