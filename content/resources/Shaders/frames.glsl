// A texture with several pictures that follow each other, row by row from the top.
uniform vec4 _Rows = vec4(1.0, 1.0, 0.0, 0.0);      // pictures in a row, rows
uniform float _AnimationElapsed;
uniform float _AnimationLength = 1.075;
uniform vec4 _MainTex_Area = vec4(1.0, 1.0, 0.0, 0.0);

vec2 inFrame(vec2 uv)
{
    float frame = floor(fract(_AnimationElapsed / _AnimationLength) * _Rows.x * _Rows.y);
    vec2 place = vec2(mod(frame, _Rows.x), _Rows.y - 1.0 - floor(frame / _Rows.x));
    return (uv * _MainTex_Area.xy + _MainTex_Area.zw + place) / _Rows.xy;
}
