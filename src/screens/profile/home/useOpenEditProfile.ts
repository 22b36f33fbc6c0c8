/*
 * Gives cards and header one way into the nested edit screen.
 */
import {useNavigation} from '@/scenes'

export function useOpenEditProfile() {
  const navigation = useNavigation()
  return (mmkId: string | undefined) =>
    navigation.navigate('EditProfileStack', {screen: 'EditProfile', params: {mmkId}})
}
