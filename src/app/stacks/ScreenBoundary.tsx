import { Component, Suspense, type ReactNode } from 'react';
import { i18n } from '@/i18n';
import { crashReports } from '@/platform/crashReports';
import { ScreenLoading } from './ScreenLoading';
import { ScreenTrouble } from './ScreenTrouble';

/** Catches the errors of one screen, so that the rest of the app keeps working. */
export class ScreenBoundary extends Component<{ children: ReactNode }, { isBroken: boolean }> {
  state = { isBroken: false };

  static getDerivedStateFromError = () => ({ isBroken: true });

  componentDidCatch(error: unknown) {
    crashReports.recordError(error);
  }

  render() {
    if (this.state.isBroken)
      return (
        <ScreenTrouble
          text={i18n.t('UnExectedErrorMessage')}
          onTryAgain={() => this.setState({ isBroken: false })}
        />
      );
    return <Suspense fallback={<ScreenLoading />}>{this.props.children}</Suspense>;
  }
}
