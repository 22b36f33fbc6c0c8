/** Tells testers which branch a build was made from. Builds for the store name none. */
export const buildBranch = process.env.EXPO_PUBLIC_BUILD_BRANCH || null
