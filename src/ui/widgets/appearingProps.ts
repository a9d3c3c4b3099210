import type { ViewProps } from 'react-native';

export interface AppearingProps extends ViewProps {
  how: 'fade' | 'pop';
}
