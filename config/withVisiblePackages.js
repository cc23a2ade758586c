const { withAndroidManifest } = require('expo/config-plugins');

/** Android hides every other package from an app, unless its manifest names it. */
module.exports = (config, packages) =>
  withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    const [queries = {}, ...others] = manifest.queries ?? [];
    const kept = (queries.package ?? []).filter(({ $ }) => !packages.includes($['android:name']));
    const added = packages.map((name) => ({ $: { 'android:name': name } }));
    manifest.queries = [{ ...queries, package: [...kept, ...added] }, ...others];
    return android;
  });
