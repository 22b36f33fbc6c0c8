/** All that a build takes from its surroundings. What isn't listed here doesn't make a new build. */
const readSettings = env => ({
  BRAND: env.BRAND || 'ru.brelvant.vistule',
  CLINIC: env.CLINIC || '',
  BUILD_NUMBER: env.BUILD_NUMBER || '1',
  BUILD_BRANCH: env.BUILD_BRANCH || '',
  GOOGLE_MAPS_KEY: env.GOOGLE_MAPS_KEY || '',
  MAP_TILES: env.MAP_TILES || '',
})

module.exports = {readSettings, settings: readSettings(process.env)}
