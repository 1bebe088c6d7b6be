// blend alpha, cull off, depth read
#include "bend.glsl"
uniform vec4 _Color = vec4(1.0, 0.96, 0.86, 1.0);
uniform float _CustomTime;
uniform sampler2D _PortalThemeTex;

[vertex]
in vec3 Position;
in vec2 Uv;
out vec2 place;
out float fog;

void main()
{
    vec3 p = (World * vec4(Position, 1.0)).xyz;
    place = Uv * 2.0 - 1.0;
    fog = fogAt(p);
    gl_Position = inPicture(bend(p));
}

[fragment]
in vec2 place;
in float fog;
out vec4 Result;

void main()
{
    // The other side is seen through a round, slowly turning lens with a bright edge.
    float away = length(place);
    float wobble = 0.02 * sin(8.0 * atan(place.y, place.x) + 3.0 * _CustomTime);
    float turned = 0.5 * away * away * sin(0.7 * _CustomTime);
    vec2 seen = mat2(cos(turned), sin(turned), -sin(turned), cos(turned)) * place * (0.92 - 0.1 * away);
    vec3 color = texture(_PortalThemeTex, seen * 0.5 + 0.5).rgb;
    // A rim of paper, as sharp near as far, whose shade falls into the hole.
    float edge = away + wobble;
    float soft = fwidth(edge) + 0.002;
    color *= 1.0 - 0.3 * smoothstep(0.7, 0.84, edge);
    color = mix(color, _Color.rgb, smoothstep(0.84 - soft, 0.84 + soft, edge));
    float alpha = 1.0 - smoothstep(0.95 - soft, 0.95 + soft, edge);
    Result = vec4(mix(color, _FogColor.rgb, fog) * alpha, alpha);
}
