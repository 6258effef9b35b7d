/**
 * Many modules have a second file for browsers (`.web`). Callers are type-checked against the phone's file; the list
 * below makes the compiler check that the browser's file fits it.
 */
type Twin<Phone, Web extends Phone> = Web;
export type Twins = [
  Twin<typeof import('./Animation'), typeof import('./Animation.web')>,
  Twin<typeof import('./Overlay'), typeof import('./Overlay.web')>,
  Twin<typeof import('./PullToRefresh'), typeof import('./PullToRefresh.web')>,
  Twin<typeof import('./advertising'), typeof import('./advertising.web')>,
  Twin<typeof import('./backKey'), typeof import('./backKey.web')>,
  Twin<typeof import('./browser'), typeof import('./browser.web')>,
  Twin<typeof import('./camera'), typeof import('./camera.web')>,
  Twin<typeof import('./caret'), typeof import('./caret.web')>,
  Twin<typeof import('./contacts'), typeof import('./contacts.web')>,
  Twin<typeof import('./deviceId'), typeof import('./deviceId.web')>,
  Twin<typeof import('./download'), typeof import('./download.web')>,
  Twin<typeof import('./holdPage'), typeof import('./holdPage.web')>,
  Twin<typeof import('./ipAddress'), typeof import('./ipAddress.web')>,
  Twin<typeof import('./keyboard'), typeof import('./keyboard.web')>,
  Twin<typeof import('./kv'), typeof import('./kv.web')>,
  Twin<typeof import('./mouseDrag'), typeof import('./mouseDrag.web')>,
  Twin<typeof import('./nearScreen'), typeof import('./nearScreen.web')>,
  Twin<typeof import('./newId'), typeof import('./newId.web')>,
  Twin<typeof import('./notifications'), typeof import('./notifications.web')>,
  Twin<typeof import('./playQuietly'), typeof import('./playQuietly.web')>,
  Twin<typeof import('./push'), typeof import('./push.web')>,
  Twin<typeof import('./reload'), typeof import('./reload.web')>,
  Twin<typeof import('./screenReader'), typeof import('./screenReader.web')>,
  Twin<typeof import('./secrets'), typeof import('./secrets.web')>,
  Twin<typeof import('./startPicture'), typeof import('./startPicture.web')>,
  Twin<typeof import('./vendors/analyticsClient'), typeof import('./vendors/analyticsClient.web')>,
  Twin<typeof import('./vendors/attribution'), typeof import('./vendors/attribution.web')>,
  Twin<typeof import('./vendors/chat'), typeof import('./vendors/chat.web')>,
  Twin<typeof import('./vendors/crashClient'), typeof import('./vendors/crashClient.web')>,
  Twin<typeof import('./vendors/googleSdk'), typeof import('./vendors/googleSdk.web')>,
  Twin<typeof import('./WebPage'), typeof import('./WebPage.web')>,
  Twin<typeof import('./wheel'), typeof import('./wheel.web')>,
];
