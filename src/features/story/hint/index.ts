export * from './hint-button';
