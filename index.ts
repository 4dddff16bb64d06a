import { registerRootComponent } from 'expo';
// Modules run when they are first used, which is too late for these two. `useTranslation` doesn't import the texts, and
// the phone hides its splash screen at the first render.
import './src/core/i18n/i18n';
import './src/platform/splashScreen';
import App from './src/app/App';

registerRootComponent(App);
