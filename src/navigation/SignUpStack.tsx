import {
  renderAuthCommonScenes,
  renderDefaultScenes,
  renderScenes,
  Stack,
  useTabStackProps,
} from './Stack'
import {GUEST_SCENES} from './sceneTables'

/** All that a guest sees while the server demands a sign-in at start. */
export const SignUpStack = () => (
  <Stack.Navigator {...useTabStackProps()} initialRouteName="LoginReg">
    {renderDefaultScenes()}
    {renderAuthCommonScenes()}
    {renderScenes(GUEST_SCENES)}
  </Stack.Navigator>
)
