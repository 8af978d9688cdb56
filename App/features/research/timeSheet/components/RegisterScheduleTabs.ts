/**
 * Lists the daily and monthly tabs, typed as literals by `as const`.
 */
export const RegisterScheduleTabs = [
  { name: 'register_schedule_daily_header_title', tid: 'daily' },
  { name: 'register_schedule_monthly_header_title', tid: 'monthly' },
] as const;
