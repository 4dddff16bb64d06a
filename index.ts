import { registerRootComponent } from 'expo';
// Modules run when they are first used. This one has to run before `useTranslation`, which doesn't import it.
import './src/core/i18n/i18n';
import App from './src/app/App';

registerRootComponent(App);
