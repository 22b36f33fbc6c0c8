/*
 * Draws a row of outlined tabs in a horizontal scroll view and leaves the choice to the owner:
 * `selectedTab` comes in as a prop, and a press reports the id through `onSelect`. Each tab
 * measures itself and hands its own rectangle to the strip when pressed, and the strip scrolls to
 * bring that tab to the middle of the window.
 */
import {useRef} from 'react'
import {type LayoutRectangle, ScrollView, useWindowDimensions} from 'react-native'
import {useLayout} from '@/hooks/useLayout'
import {AppText, brandStyles, createStylesHook, rem} from '@/theme'
import {TouchableOpacity} from '../buttons/touchables'

export interface TabStripProps<Id extends string> {
  items: {id: Id; title: string}[]
  selectedTab: Id
  onSelect: (id: Id) => void
}

/** Tabs in white, for a coloured page header. They scroll sideways when they are too many. */
export function TabStrip<Id extends string>({items, selectedTab, onSelect}: TabStripProps<Id>) {
  const styles = useStyles()
  const {width: windowWidth} = useWindowDimensions()
  const strip = useRef<ScrollView>(null)

  const press = (id: Id, {x, width}: LayoutRectangle) => {
    // In a window of 400, a tab at x 300 with a width of 100 gives 300 - (400 - 100) / 2 = 150. A
    // tab near the start would give a negative offset, so the lowest is 0.
    strip.current?.scrollTo({x: Math.max(x - (windowWidth - width) / 2, 0), animated: true})
    onSelect(id)
  }

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {items.map(({id, title}) => (
        <TabItem
          key={id}
          title={title}
          isSelected={id === selectedTab}
          onPress={layout => press(id, layout)}
        />
      ))}
    </ScrollView>
  )
}

interface TabItemProps {
  title: string
  isSelected: boolean
  onPress: (layout: LayoutRectangle) => void
}

function TabItem({title, isSelected, onPress}: TabItemProps) {
  const styles = useStyles()
  // A layout's x counts from the parent, here the scrolling content, so `press` can use it as a
  // scroll offset as it stands.
  const {layout, onLayout} = useLayout()
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      accessibilityState={{selected: isSelected}}
      hitSlop={{top: rem(8), bottom: rem(8)}}
      onLayout={onLayout}
      onPress={() => onPress(layout)}
      style={[styles.tab, isSelected && styles.selectedTab]}
    >
      <AppText type="caption" style={[styles.title, isSelected && styles.selectedTitle]}>
        {title}
      </AppText>
    </TouchableOpacity>
  )
}

/**
 * The brand's styles are spread last and so win over the values before them. A brand without
 * `clinicTab` adds nothing.
 */
const useStyles = createStylesHook(colors => ({
  // Only as wide as its tabs: beside them a finger scrolls the page.
  strip: {flexGrow: 0, alignSelf: 'center', maxWidth: '100%'},
  content: {paddingHorizontal: rem(10)},
  tab: {
    alignItems: 'center',
    margin: rem(5),
    paddingVertical: rem(5),
    paddingHorizontal: rem(10),
    borderWidth: 1,
    borderColor: colors.staticWhite,
    borderRadius: 8,
    backgroundColor: colors.transparent,
    ...brandStyles.clinicTab?.container,
  },
  selectedTab: {
    backgroundColor: colors.staticWhite,
    ...brandStyles.clinicTab?.containerSelected,
  },
  title: {color: colors.staticWhite, ...brandStyles.clinicTab?.title},
  selectedTitle: {color: colors.basedBlue, ...brandStyles.clinicTab?.titleSelected},
}))
