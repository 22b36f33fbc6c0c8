/*
 * Draws grey placeholders in the layout of the info rows, borrowing their styles so that the
 * content takes its place with little movement.
 */
import {StyleSheet, View} from 'react-native'
import {Row, ScreenContainer, Skeleton, useInfoRowStyles} from '@/components'
import {rem, textStyles} from '@/theme'

/**
 * The label widths also serve as React keys, so they must differ from each other. The varied
 * widths make the bars look like texts of unequal length.
 */
const rows = [
  {label: rem(70), value: rem(120), hasIcon: true},
  {label: rem(60), value: rem(100), hasIcon: true},
  {label: rem(90), value: rem(80), hasIcon: false},
]

/** Stands in for a direction while it loads. */
export function DirectionInfoSkeleton() {
  const rowStyles = useInfoRowStyles()
  return (
    <ScreenContainer>
      <Skeleton width={rem(160)} height={1.8 * textStyles.h4.lineHeight} style={styles.title} />
      {rows.map(({label, value, hasIcon}) => (
        <View key={label} style={rowStyles.container}>
          <Row style={rowStyles.row}>
            <Skeleton width={label} height={LINE_HEIGHT} />
            <View style={rowStyles.value}>
              <Skeleton width={value} height={LINE_HEIGHT} />
            </View>
            {hasIcon && (
              <Skeleton
                width={ICON_SIZE}
                height={ICON_SIZE}
                borderRadius={ICON_SIZE / 2}
                style={rowStyles.icon}
              />
            )}
          </Row>
          {hasIcon && <View style={rowStyles.separator} />}
        </View>
      ))}
    </ScreenContainer>
  )
}

/**
 * Declared below the component that uses them, which works because they are read only when it
 * renders, after the whole module has run.
 */
const LINE_HEIGHT = rem(20)
const ICON_SIZE = rem(30)

const styles = StyleSheet.create({title: {alignSelf: 'center'}})
