const neverForced = {isForceOffline: false, setForceOffline: (_value: boolean) => {}}

/** @spare The switch that would make the app behave as if it had no network is fixed to off. */
export const useForceOffline = () => neverForced
