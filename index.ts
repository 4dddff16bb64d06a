import { registerRootComponent } from 'expo';
import './src/core/i18n/i18n';
import App from './src/app/App';

registerRootComponent(App);
