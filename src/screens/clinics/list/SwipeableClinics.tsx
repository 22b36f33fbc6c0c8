/*
 * Shows clinic cards that can be swiped to reveal an info button, while a plain press chooses the
 * clinic. Each mounted row stores its handle by clinic id in a shared map. The opening hint uses
 * these handles to move the first row, and a starting drag uses them to close the other rows. The
 * remaining list props go to ContentList unchanged.
 */
import {useEffect, useEffectEvent, useRef} from 'react'
import Swipeable, {type SwipeableMethods} from 'react-native-gesture-handler/ReanimatedSwipeable'
import type {ClinicFilial} from '@/api/schema'
import {ContentList, type ContentListProps, RectButton} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, borderRadius, createStylesHook, rem, TavIcon} from '@/theme'
import {ClinicCardRow} from './ClinicCardRow'

/**
 * In milliseconds: the hint opens the row after 500 and closes it after 1000, so it stays open for
 * about half a second.
 */
const HINT_TIME = 500

interface SwipeableClinicsProps extends Omit<ContentListProps<ClinicFilial>, 'renderItem'> {
  items: ClinicFilial[]
  onPress: (clinic: ClinicFilial) => void
  onAboutPress: (clinic: ClinicFilial) => void
}

/** Clinics to book at; a swipe to the left offers to read about one first. */
export function SwipeableClinics({items, onPress, onAboutPress, ...list}: SwipeableClinicsProps) {
  const styles = useStyles()
  const {t} = useTranslation()
  const rows = useRef(new Map<number, SwipeableMethods>())

  // Being an effect event, it reads the items of the latest render when a timer fires, though the
  // effect does not depend on them. It gives undefined if the list is empty or the first row is
  // not mounted, and the timers then do nothing.
  const firstRow = useEffectEvent(() => {
    const [first] = items
    return first && rows.current.get(first.id)
  })
  const hasItems = items.length > 0
  // The first row opens for a moment, to show that rows can be swiped.
  useEffect(() => {
    // The effect runs when the list goes from empty to filled, not whenever its items change. A
    // search that empties the list and then finds clinics again therefore repeats the hint. The
    // cleanup stops both timers if the list empties or unmounts before they fire.
    if (!hasItems) return
    const opening = setTimeout(() => firstRow()?.openRight(), HINT_TIME)
    const closing = setTimeout(() => firstRow()?.close(), 2 * HINT_TIME)
    return () => {
      clearTimeout(opening)
      clearTimeout(closing)
    }
  }, [hasItems])

  // Called as a drag starts, so that the former row closes while the new one opens. The dragged
  // row is left out, since closing it would work against the finger.
  const closeOthers = (openedId: number) => {
    for (const [id, row] of rows.current) if (id !== openedId) row.close()
  }

  return (
    <ContentList
      {...list}
      items={items}
      renderItem={({item}) => (
        <Swipeable
          ref={row => {
            // React passes null when a row unmounts, and also between renders because this
            // function is new each time. Deleting on null keeps the map to rows that are mounted,
            // so no handle of a vanished row is called.
            if (row) rows.current.set(item.id, row)
            else rows.current.delete(item.id)
          }}
          // The cards' shadows lie outside.
          containerStyle={styles.row}
          friction={2}
          rightThreshold={40}
          onSwipeableOpenStartDrag={() => closeOthers(item.id)}
          renderRightActions={() => (
            <RectButton onPress={() => onAboutPress(item)} style={styles.action}>
              <TavIcon name="info" style={styles.icon} />
              <AppText type="caption" align="center" style={styles.text}>
                {`${t('common.info')}\n${t('Clinics.aboutClinicShort')}`}
              </AppText>
            </RectButton>
          )}
        >
          <ClinicCardRow clinic={item} onPress={() => onPress(item)} />
        </Swipeable>
      )}
    />
  )
}

const useStyles = createStylesHook(colors => ({
  row: {overflow: 'visible'},
  action: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(6),
    marginLeft: rem(8),
    paddingHorizontal: rem(12),
    borderRadius: borderRadius.card,
    backgroundColor: colors.basedBlue,
  },
  icon: {fontSize: rem(20), color: colors.staticWhite},
  text: {color: colors.staticWhite},
}))
