import { View, type ViewProps } from 'react-native';

/** Children from the top, centred across. */
export const FlexColumn = ({
  bgColor = 'transparent',
  style,
  ...view
}: ViewProps & { bgColor?: string }) => (
  <View
    {...view}
    style={[
      {
        flexDirection: 'column',
        justifyContent: 'flex-start',
        alignItems: 'center',
        backgroundColor: bgColor,
      },
      style,
    ]}
  />
);
