import { forgettingName, forgettingPassword } from './credentials.ts';
import { sweep } from './sweep.ts';

sweep('a forgotten password, by SMS', forgettingPassword('A', 'บัญชีกองทุนรวม', 'succeseChangepassword'));
sweep('a forgotten password, by mail', forgettingPassword('B', 'บัญชีกองทุนสำรองเลี้ยง\u2060ชีพ', 'Success'));
sweep('a forgotten user name', forgettingName);
