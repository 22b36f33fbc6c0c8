import type {NavigationState, PartialState, Route} from '@react-navigation/native'

type AnyState = NavigationState | PartialState<NavigationState>
type AnyRoute = AnyState['routes'][number]

/** A route and its place in its own stack; 0 is the stack's first scene. */
export type ActiveRoute = Partial<Route<string>> & {index?: number}

const DEEPEST = 10

const nestedStateOf = (route: AnyRoute): AnyState | undefined =>
  route.state ?? ('routes' in route ? (route as unknown as AnyState) : undefined)

/** The scene that the patient sees, however deep it lies. */
export function getActiveRouteFromState(state?: AnyState, depth = 0): ActiveRoute | undefined {
  const route = depth > DEEPEST ? undefined : state?.routes[state.index ?? 0]
  if (!route) return undefined

  const nested = nestedStateOf(route)
  return nested?.routes
    ? getActiveRouteFromState(nested, depth + 1)
    : ({...route, index: state?.index} as ActiveRoute)
}
