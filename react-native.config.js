// Android opens documents without a viewer of the app's own, which would also bring a file provider along.
module.exports = { dependencies: { 'react-native-file-viewer-turbo': { platforms: { android: null } } } };
