/*
 * Builds one stack per tab. Each registers the common scenes besides its own, so a common scene
 * can open within the tab on show and keep that tab's history beneath it. The shared props come
 * from a hook and are therefore taken during render.
 */
import {renderCommonScenes, renderScenes, Stack, useTabStackProps} from './Stack'
import {HOME_SCENES, MED_CARD_SCENES, PROFILE_SCENES, TELEMED_SCENES} from './sceneTables'

export const HomeStack = () => (
  <Stack.Navigator {...useTabStackProps()} initialRouteName="Home">
    {renderCommonScenes()}
    {renderScenes(HOME_SCENES)}
  </Stack.Navigator>
)

export const TelemedStack = () => (
  <Stack.Navigator {...useTabStackProps()} initialRouteName="Telemed">
    {renderCommonScenes()}
    {renderScenes(TELEMED_SCENES)}
  </Stack.Navigator>
)

export const MedCardStack = () => (
  <Stack.Navigator {...useTabStackProps()} initialRouteName="MedCard">
    {renderCommonScenes()}
    {renderScenes(MED_CARD_SCENES)}
  </Stack.Navigator>
)

export const ProfileStack = () => (
  <Stack.Navigator {...useTabStackProps()} initialRouteName="ProfileHome">
    {renderCommonScenes()}
    {renderScenes(PROFILE_SCENES)}
  </Stack.Navigator>
)
