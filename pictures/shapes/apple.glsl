void shape(vec3 p) {
  p.yz *= turned(-.25);
  p.xy *= turned(.08);
  float a = atan(p.z, p.x), around = length(p.xz);
  float body = either(egg(p - vec3(0., .12, 0.), vec3(.68, .54, .66)), egg(p + vec3(0., .2, 0.), vec3(.52, .48, .5)), .25);
  body += .2 * exp(-around * around * 26.) * step(0., p.y) + .012 * cos(a * 5.) * smoothstep(0., -.6, p.y) * smoothstep(.05, .3, around);
  float streak = .5 + .5 * sin(a * 23. + sin(p.y * 6.));
  vec3 skin = mix(tone, vec3(.96, .8, .3), (.25 + .2 * streak) * smoothstep(.25, .62, p.y) * (1. - smoothstep(.1, .7, around) * .6));
  put(body * .9, skin, 1.);
  stem(p, .56, .56);
}
