export * from './goods';
