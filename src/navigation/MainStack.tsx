/*
 * Lays the tabs at the bottom of a stack and opens the modal scenes over them. Profile editing is
 * a stack of its own inside one modal, so its scenes follow each other there. The outer header is
 * hidden for it because the inner stack brings its own.
 */
import {MainTabs} from './MainTabs'
import {renderScenes, Stack, useTabStackProps} from './Stack'
import {EDIT_PROFILE_SCENES, MODAL_SCENES} from './sceneTables'

const EditProfileStack = () => (
  <Stack.Navigator {...useTabStackProps()} initialRouteName="EditProfile">
    {renderScenes(EDIT_PROFILE_SCENES)}
  </Stack.Navigator>
)

/** The tabs and what opens over them. */
export const MainStack = () => (
  <Stack.Navigator {...useTabStackProps()} initialRouteName="MainTabs">
    <Stack.Screen
      name="MainTabs"
      component={MainTabs}
      options={{headerShown: false, animation: 'none'}}
    />
    <Stack.Group screenOptions={{presentation: 'modal'}}>
      <Stack.Screen
        name="EditProfileStack"
        component={EditProfileStack}
        options={{headerShown: false}}
      />
      {renderScenes(MODAL_SCENES)}
    </Stack.Group>
  </Stack.Navigator>
)
