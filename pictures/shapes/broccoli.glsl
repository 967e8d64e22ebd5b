void shape(vec3 p) {
  p.yz *= turned(-.2);
  vec3 stalk = vec3(.66, .84, .42);
  put(rod(p, vec3(0., -.05, 0.), vec3(0., -.72, 0.), .2, .22), stalk, .2);
  near = max(near, -p.y - .78);
  for (float i = 0.; i < 11.; i++) {
    float y = 1. - i / 11. * 1.05, flat_ = sqrt(max(0., 1. - y * y)), a = i * 2.4;
    vec3 c = vec3(cos(a) * flat_ * .48, .08 + y * .36, sin(a) * flat_ * .42);
    melt(rod(p, vec3(0., -.35, 0.), c, .09, .08), stalk, .06);
    float buds = .012 * sin(p.x * 50.) * sin(p.y * 50.) * sin(p.z * 50.) + .014 * sin(p.x * 23. + i) * sin(p.y * 25.) * sin(p.z * 21.);
    put((length(p - c) - .245 + buds) * .85, mix(vec3(.16, .5, .2), vec3(.3, .64, .24), .5 + .5 * sin(i * 3.)), 0.);
  }
}
