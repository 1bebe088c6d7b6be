// blend alpha, cull off, depth read
#include "bend.glsl"
uniform int IN_WORLD;               // on canvases that stand in the street
uniform vec4 _Color = vec4(1.0);
uniform float _Grey;
uniform float _fillAmount = 1.0;
uniform float _FillRound;           // 0: from the left, 1: clockwise from the top
uniform sampler2D _MainTex;

[vertex]
in vec3 Position;
in vec4 Color;
in vec2 Uv;
in vec2 Extra;                      // the place in the picture's rectangle, 0 to 1
out vec4 tint;
out vec2 uv;
out vec2 place;

void main()
{
    vec3 p = (World * vec4(Position, 1.0)).xyz;
    vec4 color = Color * _Color;
    tint = vec4(color.rgb * color.a, color.a);
    uv = Uv;
    place = Extra;
    gl_Position = inPicture(IN_WORLD != 0 ? bend(p) : p);
}

[fragment]
in vec4 tint;
in vec2 uv;
in vec2 place;
out vec4 Result;

void main()
{
    Result = texture(_MainTex, uv) * tint;
    if (_Grey != 0.0) Result.rgb = mix(Result.rgb, vec3(dot(Result.rgb, vec3(0.3, 0.59, 0.11))), _Grey);
    if (_fillAmount < 1.0)
    {
        float round = fract(atan(place.x - 0.5, place.y - 0.5) / 6.2831853);
        Result *= step(mix(place.x, round, _FillRound), _fillAmount);
    }
}
