import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidColors,
  withAndroidStyles,
} from 'expo/config-plugins';

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;

const DIALOG_BUTTON = {
  name: 'DialogButton',
  parent: 'Widget.AppCompat.Button.ButtonBar.AlertDialog',
};

/**
 * Android's own parts look like the app: text cursors, their handles and the buttons of system
 * dialogs have its colour, and those buttons read as they are written, not in capitals.
 */
export const withAppColours: ConfigPlugin<string> = (config, accent) => {
  config = withAndroidColors(config, (mod) => {
    mod.modResults = AndroidConfig.Colors.assignColorValue(mod.modResults, {
      name: 'accent',
      value: accent,
    });
    return mod;
  });
  return withAndroidStyles(config, (mod) => {
    const items = [
      { parent: getAppThemeGroup(), name: 'colorAccent', value: '@color/accent' },
      {
        parent: getAppThemeGroup(),
        name: 'buttonBarButtonStyle',
        value: `@style/${DIALOG_BUTTON.name}`,
      },
      // AppCompat's buttons read the first attribute, the framework's buttons the second.
      { parent: DIALOG_BUTTON, name: 'textAllCaps', value: 'false' },
      { parent: DIALOG_BUTTON, name: 'android:textAllCaps', value: 'false' },
    ];
    for (const item of items) {
      mod.modResults = assignStylesValue(mod.modResults, { add: true, ...item });
    }
    return mod;
  });
};
