export { XmlFormManager } from './building/XmlFormManager.ts';
