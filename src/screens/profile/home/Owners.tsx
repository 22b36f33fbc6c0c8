import {useEffect, useEffectEvent, useRef} from 'react'
import {useWindowDimensions, View} from 'react-native'
import Animated, {useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {chooseOwner, showApiError, useChosenOwner, useMmkLinkedList} from '@/api'
import {DataLoadingError} from '@/components'
import {useSettledScroll} from '@/hooks'
import {rem} from '@/theme'
import {Markers} from './Markers'
import {Owner, OwnerSkeleton} from './Owner'

interface OwnersProps {
  /** True until the clinic knows who was chosen: the app still shows the former person's data. */
  onChoosing: (isChoosing: boolean) => void
}

/** The people of the account. The one in the middle is the one that the whole app shows. */
export function Owners({onChoosing}: OwnersProps) {
  const {width} = useWindowDimensions()
  // The next card looks in at the right edge.
  const pageWidth = width - rem(40)
  const {data: owners} = useMmkLinkedList()
  const {data: chosen, error, refetch} = useChosenOwner()
  const chosenIndex = owners.findIndex(({number}) => number === chosen?.number)

  const scrollX = useSharedValue(0)
  const shownIndex = useRef(0)

  const isMoving = useRef(false)

  const choose = (index: number) => {
    const owner = owners[index]
    if (!owner || index === shownIndex.current) return
    shownIndex.current = index
    onChoosing(true)
    chooseOwner(owner)
      // Two quick choices share one request, and its failure is shown once.
      .catch(failure => shownIndex.current === index && takeBack(failure))
      .finally(() => onChoosing(false))
  }
  const chooseOnTheWay = (index: number) => {
    isMoving.current = true
    choose(index)
  }

  const {scrollProps, scrollTo, isReady} = useSettledScroll({
    horizontal: true,
    snapTo: pageWidth,
    isPaged: true,
    onSettled: offset => {
      isMoving.current = false
      choose(Math.round(offset / pageWidth))
    },
  })

  const showChosen = useEffectEvent(() => {
    if (chosenIndex < 0) return
    shownIndex.current = chosenIndex
    scrollTo(chosenIndex * pageWidth, {isAnimated: false})
  })
  const takeBack = useEffectEvent((failure: unknown) => {
    shownIndex.current = chosenIndex
    // The choice is sent again when the card comes to rest. Only a failure of that is shown.
    if (isMoving.current) return
    showApiError(failure)
    showChosen()
  })
  useEffect(() => {
    if (isReady && chosenIndex !== shownIndex.current) showChosen()
  }, [isReady, chosenIndex, owners.length])

  const followFinger = useAnimatedScrollHandler(({contentOffset}) => {
    const before = Math.round(scrollX.get() / pageWidth)
    const now = Math.round(contentOffset.x / pageWidth)
    scrollX.set(contentOffset.x)
    // Chosen already half-way, so that the next person's lists load while the card still moves.
    if (now !== before) scheduleOnRN(chooseOnTheWay, now)
  })

  if (error) {
    return (
      <View style={{paddingVertical: rem(16)}}>
        <DataLoadingError onRetry={refetch} />
      </View>
    )
  }
  if (!chosen) return <OwnerSkeleton width={pageWidth} />

  return (
    <View>
      <Animated.ScrollView
        {...scrollProps}
        scrollEnabled={owners.length > 1}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={followFinger}
      >
        {owners.map(({number, name, clinicIds}, index) => (
          <Owner
            key={number}
            mmkId={number}
            name={name}
            clinicId={clinicIds[0]}
            width={index === owners.length - 1 ? width : pageWidth}
          />
        ))}
      </Animated.ScrollView>
      <Markers scrollX={scrollX} pageWidth={pageWidth} total={owners.length} />
    </View>
  )
}
