/** The head of the route table: all that the start needs. The rest, however long it grows, follows once this page stands. */
export const firstRoutes = {
  Root: { Main: 'Main' },
  Main: { Login: () => import('@/features/session/Login') },
} as const;
