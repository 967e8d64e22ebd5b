export const LOGIN_TEXTS = {
  prefix_code: '+91',
  phone_no_text: 'Phone number',
  get_otp_btn: 'Get OTP',
  login_txt: 'Log in or Sign up',
  change_txt: 'Change',
  verify_btntxt: 'Verify',
  sms_txt: 'SMS',
  phone_txt: 'Call',
  whatsapp_txt: 'Whatsapp',
  sec_txt: 'sec',
} as const;
