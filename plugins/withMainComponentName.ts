import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const GENERATED = /(getMainComponentName\(\): String = )"\w+"/;

/** The native side starts the component that the entry point registers under this name. */
export const withMainComponentName: ConfigPlugin<string> = (config, name) =>
  withMainActivity(config, (mod) => {
    if (!GENERATED.test(mod.modResults.contents)) {
      throw new Error('MainActivity no longer names its component where it used to');
    }
    mod.modResults.contents = mod.modResults.contents.replace(GENERATED, `$1"${name}"`);
    return mod;
  });
