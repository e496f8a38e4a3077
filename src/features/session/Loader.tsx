/** Stands while a worker talks to the services. It has no way out: the worker leads on. */
export { ProcessingPage as default } from '@/ui/ProcessingPage';
