void shape(vec3 p) {
  vec3 husk = vec3(.5, .32, .18);
  vec3 q = p - vec3(-.2, .14, -.35);
  q.xy *= turned(.2);
  q.yz *= turned(-.5);
  float a = atan(q.z, q.x), hair = .012 * sin(a * 31. + 3. * sin(q.y * 9.)) + .006 * sin(a * 67.);
  put((length(q) - .58 + hair) * .8, husk * (1. + 9. * hair), .05);
  for (float i = 0.; i < 3.; i++)
    put(length(q - .57 * normalize(vec3(sin(i * 2.1) * .25, 1., cos(i * 2.1) * .25 + .1))) - .06, husk * .4, 0.);

  q = facing(p, vec3(.3, -.28, .35));
  float outside = length(q) - .54, ring = length(q.xy);
  put(max(max(outside, q.z), .36 - length(q)), ring > .49 ? husk : vec3(1., .99, .97), .3);
}
