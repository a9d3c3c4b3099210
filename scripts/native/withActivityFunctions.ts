import { withMainActivity, type ConfigPlugin } from 'expo/config-plugins';

const ACTIVITY_START = 'class MainActivity : ReactActivity() {\n';

const FUNCTIONS = `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  override fun onStart() {
    super.onStart()
    if (Build.VERSION.SDK_INT in 31..33) splashScreen.clearOnExitAnimationListener()
  }

`;

/**
 * Adds two functions to the one activity of the Android app.
 *
 * `onNewIntent` lets a pressed notification open its screen also if Android has ended the game in the background. Android then
 * restarts the game with its old intent, and delivers the notification's before the game's code runs: it must be kept until then.
 *
 * `onStart` lets Android 12 and 13 themselves remove the splash screen. The library would do so with an animation of its own, but
 * forgets it if the player leaves the game meanwhile: the splash screen would then cover the game for good.
 */
const withActivityFunctions: ConfigPlugin = (config) =>
  withMainActivity(config, (file) => {
    const { contents } = file.modResults;
    if (!contents.includes(ACTIVITY_START)) throw new Error('The template of MainActivity has changed.');
    if (!contents.includes(FUNCTIONS))
      file.modResults.contents = contents.replace(ACTIVITY_START, ACTIVITY_START + FUNCTIONS);
    return file;
  });

export default withActivityFunctions;
