/** Each twin has to offer what its phone version does; the type check fails here when one doesn't. */
type Twin<Phone, _Other extends Phone> = Phone;

/**
 * The check lies in the constraint of Twin: the type of the second module must be assignable to
 * that of the first. An export that is missing or has another type breaks it, while additional
 * exports pass. If splash.web lost its hideSplash, or showAlert.web took a number in place of a
 * text, its line here would fail. These imports are types only, so none of the modules is loaded
 * by them. A pair is compared only if it has a line here, so a new twin needs one as well.
 */
export type Twins = [
  Twin<typeof import('./accessibility'), typeof import('./accessibility.web')>,
  Twin<typeof import('./appPaused'), typeof import('./appPaused.web')>,
  Twin<typeof import('./appStorage'), typeof import('./appStorage.web')>,
  Twin<typeof import('./calendar'), typeof import('./calendar.web')>,
  Twin<typeof import('./camera'), typeof import('./camera.web')>,
  Twin<typeof import('./contacts'), typeof import('./contacts.web')>,
  Twin<typeof import('./crashReports'), typeof import('./crashReports.web')>,
  Twin<typeof import('./dateTimePicker'), typeof import('./dateTimePicker.web')>,
  Twin<typeof import('./documentPicker'), typeof import('./documentPicker.web')>,
  Twin<typeof import('./exitApp'), typeof import('./exitApp.web')>,
  Twin<typeof import('./files'), typeof import('./files.web')>,
  Twin<typeof import('./hostApp'), typeof import('./hostApp.web')>,
  Twin<typeof import('./links'), typeof import('./links.web')>,
  Twin<typeof import('./location'), typeof import('./location.web')>,
  Twin<typeof import('./permissions'), typeof import('./permissions.android')>,
  Twin<typeof import('./push'), typeof import('./push.web')>,
  Twin<typeof import('./reachability'), typeof import('./reachability.web')>,
  Twin<typeof import('./redirectAddress'), typeof import('./redirectAddress.web')>,
  Twin<typeof import('./secureStore'), typeof import('./secureStore.web')>,
  Twin<typeof import('./share'), typeof import('./share.web')>,
  Twin<typeof import('./showAlert'), typeof import('./showAlert.web')>,
  Twin<typeof import('./splash'), typeof import('./splash.web')>,
  Twin<typeof import('./storeReview'), typeof import('./storeReview.web')>,
  Twin<typeof import('./WebPage'), typeof import('./WebPage.web')>,
];
