// blend alpha, cull off, depth read
// Three layers that slide over each other: energy fields, pools, lava.
#include "bend.glsl"
uniform vec4 _Color = vec4(1.0);
uniform float _Glow;
uniform float _CustomTime;
uniform vec4 _Scroll1;              // where each layer stands
uniform vec4 _Scroll2;
uniform vec4 _Scroll3;
uniform vec4 _Speed1;               // and how far it slides in a second
uniform vec4 _Speed2;
uniform vec4 _Speed3;
uniform sampler2D _MainTex;
uniform sampler2D _Layer2;
uniform sampler2D _Layer3;

[vertex]
in vec3 Position;
in vec4 Color;
in vec2 Uv;
out vec4 tint;
out vec2 uv1;
out vec2 uv2;
out vec2 uv3;

void main()
{
    vec3 p = (World * vec4(Position, 1.0)).xyz;
    vec4 color = Color * _Color;
    color.rgb = mix(color.rgb, _FogColor.rgb, fogAt(p));
    tint = vec4(color.rgb * color.a, color.a);
    uv1 = Uv + _Scroll1.xy + fract(_Speed1.xy * _CustomTime);
    uv2 = Uv + _Scroll2.xy + fract(_Speed2.xy * _CustomTime);
    uv3 = Uv + _Scroll3.xy + fract(_Speed3.xy * _CustomTime);
    gl_Position = inPicture(bend(p));
}

[fragment]
in vec4 tint;
in vec2 uv1;
in vec2 uv2;
in vec2 uv3;
out vec4 Result;

void main()
{
    Result = texture(_MainTex, uv1) * texture(_Layer2, uv2) * texture(_Layer3, uv3) * tint;
    Result.a *= 1.0 - _Glow;
}
