const { transform } = require('jest-expo/jest-preset');

// Jest can't load a module later on, as the app does with what no first screen needs.
const [compiler, options] = transform['\\.[jt]sx?$'];
const compile = [compiler, { ...options, plugins: ['@babel/plugin-transform-dynamic-import'] }];

// The phone's clock is not the university's, so that a mix-up of the two shows.
process.env.TZ = 'America/New_York';

const app = {
  preset: 'jest-expo',
  // The icons are modules with the ending of their own.
  transform: { '\\.([jt]sx?|mjs)$': compile },
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  testPathIgnorePatterns: ['/node_modules/', '/journeys/', '/android/', '/ios/', '/dist/', '<rootDir>/sandbox/'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|@gorhom/.*|@shopify/.*|lucide-react-native|aws-amplify|@aws-amplify/.*|typed-redux-saga|react-redux|qr/|stringify-entities|character-entities-(html4|legacy))/?)',
  ],
};

// The local university runs in Node, and its tests use the sign-in client as it is there.
const sandbox = {
  rootDir: 'sandbox',
  testEnvironment: 'node',
  transform: { '\\.ts$': transform['\\.[jt]sx?$'] },
  // The sign-in's arithmetic asks for it a million times, which newer versions of Node make slow from inside a test.
  sandboxInjectedGlobals: ['Math'],
};

module.exports = { projects: [app, sandbox] };
