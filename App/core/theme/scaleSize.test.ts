// Each case loads scaleSize afresh under a mocked platform and window, then compares the scaled
// size with the expected one.
afterEach(() => {
  jest.restoreAllMocks();
});

test.each([
  // An iPad shows other apps beside it.
  ['ios', { window: 360, screen: 1024 }, 14.4],
  ['android', { window: 200, screen: 400 }, 16],
  ['web', { window: 400, screen: 1920 }, 16],
  // Held sideways: the mocked height is the phone's width.
  ['ios', { window: 1700, screen: 1700 }, 32],
])('a size on %s follows the width of the phone', (platform, widths, expected) => {
  // The module measures the phone while it loads, so the mocks must stand before a fresh copy is
  // required.
  jest.isolateModules(() => {
    const { Dimensions, Platform } = jest.requireActual<typeof import('react-native')>('react-native');
    jest.replaceProperty(Platform, 'OS', platform as 'ios');
    const get = jest.spyOn(Dimensions, 'get');
    get.mockImplementation((of) => ({ width: widths[of], height: 800, scale: 1, fontScale: 1 }));
    const { scaleSize } = jest.requireActual<typeof import('./scaleSize')>('./scaleSize');
    // For 1700 by 800: 800 / 360 * 16 * 0.9 = 32.
    expect(scaleSize(16)).toBeCloseTo(expected);
  });
});
