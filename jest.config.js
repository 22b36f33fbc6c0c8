// The tests are written for the brand that has everything on.
process.env.BRAND = 'trial'
// Not UTC: a day that is read in the wrong time zone would stay unnoticed.
process.env.TZ = 'Europe/Moscow'

const {brand, build} = require('./scripts/brand')

process.env.EXPO_PUBLIC_APP_IDENTIFIER = build.app_identifier
process.env.EXPO_PUBLIC_BUILD_NUMBER = '1'

const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  'react-navigation',
  '@react-navigation/.*',
  '@shopify/flash-list',
  '@ronradtke/.*',
  'nitro-core',
  'qr/',
]

module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: '<rootDir>/tests/unit/environment.js',
  roots: ['<rootDir>/src', '<rootDir>/server', '<rootDir>/tests/unit'],
  setupFilesAfterEnv: ['<rootDir>/tests/unit/setup.ts'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@brand/(.*)$': `<rootDir>/brands/${brand}/$1`,
  },
  // The first run of a fresh machine compiles the whole app within its first tests.
  testTimeout: 30_000,
  transformIgnorePatterns: [`/node_modules/(?!(${transformed.join('|')}))`],
}
